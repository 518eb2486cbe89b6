import { getMemberId } from './user'

const resets = new Set<() => void>()
let lastMember: string | undefined

/** Beside each store that outlives its screens: `reset` runs before the layer opens for another member than the last. */
export function onMemberChange(reset: () => void) {
  resets.add(reset)
}

/** Each container says so before it draws anything, and when it stays open for another member. */
export function noteMember() {
  const member = getMemberId()
  if (lastMember !== undefined && member !== lastMember) for (const reset of resets) reset()
  lastMember = member
}
