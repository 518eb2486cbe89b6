import { facts } from '../host/facts'
import { ok, post } from './reply'

export const handlers = [
  post('/api/cfront/member/getMemberDetailInfo', () => ok({ ...facts.user, accountId: '8031647725', tier: 2 })),
]
