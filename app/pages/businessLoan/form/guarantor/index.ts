export * from './copy'
export * from './layout'
export * from './rows'
