export * from './EllipsisPrimitive'
