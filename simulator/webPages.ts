const pages: { address: RegExp; write: (url: string) => string }[] = []

/**
 * Says what the layer's web view shows at some addresses. No script runs there: a press on an element with
 * `data-message="…"` posts that text under the page's address, and links are followed if the layer lets them.
 */
export const servePage = (address: RegExp, write: (url: string) => string) => void pages.push({ address, write })

const plainPage = (url: string) =>
  `<body style="font: 14px sans-serif; background: #fff"><h3>Web page</h3><p>${url.replaceAll('<', '&lt;')}</p></body>`

export const pageAt = (url: string) => (pages.find(({ address }) => address.test(url))?.write ?? plainPage)(url)
