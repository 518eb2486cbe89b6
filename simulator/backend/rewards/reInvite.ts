/*
 * Lists people who can be invited again and marks one of them as invited, both on the same list in
 * `memory`.
 */
import type { Examples } from '..'
import { get, ok, remember } from '../reply'

/**
 * The entries differ on purpose-relevant points: three ways to write a phone number, an empty
 * name, an empty description, and one person already invited.
 */
const memory = remember(() => ({
  people: [
    { id: 1, phone: '2348035550142', name: 'Blessing Eze', transType: '01', transTypeDesc: 'Transfer', isInvite: 0 },
    { id: 2, phone: '07065550188', name: '', transType: '34', transTypeDesc: 'Airtime top-up', isInvite: 0 },
    {
      id: 3,
      phone: '+234 815 555 0107',
      name: 'Oluwaseun Adeyemi-Johnson',
      transType: '01',
      transTypeDesc: 'Transfer',
      isInvite: 1,
    },
    { id: 4, phone: '09025550163', name: 'Musa Bello', transType: '34', transTypeDesc: '', isInvite: 0 },
  ],
}))

export const handlers = [
  get('/api/social-product/re-invite/list', () => ok(memory.people)),
  get('/api/social-product/re-invite/updateIsInvite', ({ query }) => {
    // The id in a query is text, so the number is converted before the comparison. An unknown id
    // changes nothing and still gets a successful reply.
    const person = memory.people.find(({ id }) => String(id) === query.id)
    if (person) person.isInvite = 1
    return ok()
  }),
]

export const examples: Examples = { ReInvitePage: { empty: { given: () => memory.people.splice(0) } } }
