export { default } from './KitShowcase'
