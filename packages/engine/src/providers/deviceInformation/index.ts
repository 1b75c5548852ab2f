export * from './DeviceInformationEngineProvider'
export * from './detection'
export * from './useLastUsedAndSupportedInputMethods'
