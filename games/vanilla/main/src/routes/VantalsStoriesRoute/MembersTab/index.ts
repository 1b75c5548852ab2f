export * from './MemberTab'
