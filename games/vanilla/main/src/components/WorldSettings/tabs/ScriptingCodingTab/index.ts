export * from './ScriptingCodingTab'
