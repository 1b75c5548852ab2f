export * from './GlassPane'
