const pages: { address: RegExp; write: (url: string) => string }[] = []

/**
 * Defines the content of the layer's web view for some URLs. Scripts do not run there. Instead, a press on an element
 * with `data-message="…"` posts that text with the page's URL, and links are followed if the layer allows it.
 */
export const servePage = (address: RegExp, write: (url: string) => string) => void pages.push({ address, write })

const plainPage = (url: string) =>
  `<body style="font: 14px sans-serif; background: #fff"><h3>Web page</h3><p>${url.replaceAll('<', '&lt;')}</p></body>`

export const pageAt = (url: string) => (pages.find(({ address }) => address.test(url))?.write ?? plainPage)(url)
