import { facts } from '../host/facts'
import type { Examples, Pages } from './index'
import { ok, post } from './reply'

export const handlers = [
  post('/api/cfront/member/getMemberDetailInfo', () => ok({ ...facts.user, accountId: '8031647725', tier: 2 })),
]

/** The section that comes first shows loaders that never end. */
export const pages: Pages = { KitShowcase: { section: 'Inputs' } }

export const examples: Examples = { KitShowcase: { longList: { params: { section: 'Paged list' } } } }
