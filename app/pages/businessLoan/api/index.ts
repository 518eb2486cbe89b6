/** The business loan's endpoints. Each gives the whole reply, and rejects with it when the back-end refuses. */
export * from 'app/pages/loan/api/merchantService'
export * from './business'
export * from './credit'
export * from './landing'
export * from './route'
