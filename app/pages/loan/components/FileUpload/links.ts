function decoded(link: string) {
  try {
    return decodeURIComponent(link)
  } catch {
    return link
  }
}

export const isPdfUrl = (link?: string) =>
  !!link &&
  [link, decoded(link)].some(form => /^[^?]*\.pdf(\?|$)|application\/pdf|filetype=pdf/.test(form.toLowerCase()))

/** Each link keeps its position; the other list has nothing there. */
export const splitUrlsByType = (links: string[]) => ({
  nextImageUrls: links.map(link => (link && !isPdfUrl(link) ? link : undefined)),
  nextPdfUrls: links.map(link => (isPdfUrl(link) ? link : undefined)),
})
