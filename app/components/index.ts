export * from './EmptyPage'
export * from './EmptyView'
export * from './NavigatorBar'
export { default as NotFoundPage } from './NotFoundPage'
