export * from './bedtime'
export * from './death'
export * from './resourcePackOverrides'
