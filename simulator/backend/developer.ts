import type { Examples, Pages } from './index'

/** The first section shows loaders that never end. */
export const pages: Pages = { KitShowcase: { section: 'Inputs' } }

export const examples: Examples = {
  KitShowcase: { longList: { params: { section: 'Paged list' } }, webView: { params: { section: 'Business proofs' } } },
}
