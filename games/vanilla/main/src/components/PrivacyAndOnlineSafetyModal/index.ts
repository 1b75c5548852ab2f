export * from './PrivacyAndOnlineSafetyModal'
