/** What a request can make the host open: its sign-in, or the regulator's questions. */
type HostPage = 'signIn' | 'questions'

/** Those that were opened in this session. */
const opened = new Set<HostPage>()

/**
 * Whether a request leads to the page; the caller then opens it. What a screen asks by itself does so once in a session: it
 * reads again when the member returns, and there would be no way out of a page that this opens anew.
 */
export function leadsTo(page: HostPage, isUnasked = false): boolean {
  if (isUnasked && opened.has(page)) return false
  opened.add(page)
  return true
}

export const forgetHostPages = () => opened.clear()
