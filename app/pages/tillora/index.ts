export { openTilloraHome } from './links'
