export * from './StartFromTemplateRoute'
