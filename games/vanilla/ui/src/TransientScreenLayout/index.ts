export * from './TransientScreenLayout'
