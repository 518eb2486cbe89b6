export { isIOS } from 'design-kit/platform'

/** The name under which the host starts the layer's root view. */
export const name = 'KovaloLayer'
