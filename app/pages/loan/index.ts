export { useVeltoCashPrimaryColor, useVersion } from './brand'
