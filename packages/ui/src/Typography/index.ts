export * from '@pallix/typography'
