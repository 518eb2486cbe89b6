import { getMemberId } from './user'

const resets = new Set<() => void>()
let lastMember: string | undefined

/** For each store that outlives its screens: `reset` runs before the layer shows anything to another member. */
export function onMemberChange(reset: () => void) {
  resets.add(reset)
}

/** Each container calls this before its first render, and when the member changes while it is open. */
export function noteMember() {
  const member = getMemberId()
  if (lastMember !== undefined && member !== lastMember) for (const reset of resets) reset()
  lastMember = member
}
