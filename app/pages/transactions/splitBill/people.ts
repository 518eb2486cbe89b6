import { getMemberId, getSignedInUser } from 'app/bridge'
import { normalizeLocalPhoneNumber } from 'app/utils'
import type { Member, Share } from './service'
import { isSameMember } from './statement'

/** Someone who can share the bill. */
export interface Person extends Member {
  /** The requester. */
  owner?: boolean
  isPicked: boolean
}

export function requester(): Person {
  const { fullName, phoneNumber } = getSignedInUser()
  return {
    payerMemberId: getMemberId() || undefined,
    payerName: fullName,
    payerPhone: phoneNumber,
    owner: true,
    isPicked: true,
  }
}

/** Without the country code and leading 0, because contacts use many formats. */
const bareNumber = (phone?: string) => normalizeLocalPhoneNumber(phone).replace(/^0/, '')

const isSamePerson = (one: Member, other: Member) =>
  isSameMember(one.payerMemberId, other.payerMemberId) ||
  isSameMember(bareNumber(one.payerPhone), bareNumber(other.payerPhone))

/**
 * Adds members; those who are already in the list keep their position. Nobody can be asked for a share without an id or
 * a phone number.
 */
export function pick(people: Person[], members: Member[]): Person[] {
  const added = members.filter(
    member => (member.payerMemberId || member.payerPhone) && !people.some(person => isSamePerson(person, member)),
  )
  return [
    ...people.map(person => {
      const member = members.find(each => isSamePerson(each, person))
      return member ? { ...member, ...person, isPicked: true } : person
    }),
    ...added.map(member => ({ ...member, isPicked: true })),
  ]
}

/** Equal shares in whole kobo. The requester gets the remainder, or the first payer if the requester has no share. */
export function splitEvenly(total: number, people: Person[]): Share[] {
  const share = Math.floor(total / people.length)
  const rest = total - share * people.length
  const bearer = people.find(({ owner }) => owner) ?? people[0]
  return people.map(({ isPicked: _, ...person }, index) => ({
    ...person,
    orderAmount: share + (people[index] === bearer ? rest : 0),
  }))
}
