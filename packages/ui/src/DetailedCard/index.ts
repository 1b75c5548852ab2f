export * from './Action'
export * from './AdditionalAction'
export * from './DetailedCard'
export { DetailedCardInformation, type DetailedCardInformationProps } from './Information'
