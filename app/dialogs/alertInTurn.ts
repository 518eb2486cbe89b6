import { type AlertProps, Modal } from 'design-kit'

/** From the press that ends an alert until the kit takes the next one, in ms: what is asked for sooner never shows. */
const CLOSING = 500
let lastEnd = 0

/** Shows an alert, also one that follows from the one before: it then waits until that has left the screen. */
export function alertInTurn({ onPress, onClose, ...look }: AlertProps) {
  const ending = (action?: () => unknown) => () => {
    lastEnd = Date.now()
    return action?.()
  }
  const show = () => void Modal.alert({ ...look, onPress: ending(onPress), onClose: ending(onClose) })
  const wait = lastEnd + CLOSING - Date.now()
  if (wait > 0) setTimeout(show, wait)
  else show()
}
