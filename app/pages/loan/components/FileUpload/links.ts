/**
 * Detects links to PDFs in raw or percent-decoded form; malformed escapes leave the link
 * undecoded.
 */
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
