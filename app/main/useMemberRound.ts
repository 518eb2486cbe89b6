import { getMemberId, onPageResume } from 'app/bridge'
import { noteMember } from 'app/bridge/memberChange'
import { Modal } from 'design-kit'
import { useLayoutEffect, useState } from 'react'

/**
 * The host may change the member while a container stays open, as its home does. The returned number then changes: as the
 * stack's `key` it resets all screens. A visitor who signs in, and a member who signs in again, keep their screens.
 */
export function useMemberRound() {
  const [round, setRound] = useState(0)
  useState(noteMember)
  // A layout effect runs before the effects of the screens, which reload on a return.
  useLayoutEffect(() => {
    let owner = getMemberId()
    return onPageResume(() => {
      const member = getMemberId()
      if (!member || member === owner) return
      if (owner) {
        noteMember()
        Modal.hide()
        setRound(last => last + 1)
      }
      owner = member
    })
  }, [])
  return round
}
