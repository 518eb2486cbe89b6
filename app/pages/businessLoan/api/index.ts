/** The business loan's endpoints. Each resolves with the whole reply, and rejects with it when the back-end refuses. */
export * from 'app/pages/loan/api/merchantService'
export * from './business'
export * from './credit'
export * from './landing'
export * from './route'
