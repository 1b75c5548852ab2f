export * from './TemplateItem'
