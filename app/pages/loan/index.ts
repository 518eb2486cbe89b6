export { useVeltoCashPrimaryColor } from './brand'
