export { staticFile } from 'design-kit/staticFiles'
