export { isIOS } from 'design-kit/platform'

/** The name under which the host starts the layer's root view. */
// UNCONFIRMED(host): the name of the root view.
export const name = 'KovaloLayer'
