import { createContext, type ReactNode, use } from 'react'

/**
 * Keeps a form's state in a `Scope` around the page, not in the page itself: a key then redraws only what reads it with
 * the second of the two, and leaves the page's frame alone.
 */
export function createFormScope<Form>(useForm: () => Form) {
  const Context = createContext<Form | undefined>(undefined)
  function Scope({ children }: { children: ReactNode }) {
    return <Context value={useForm()}>{children}</Context>
  }
  const useScopedForm = () => use(Context) as Form
  return [Scope, useScopedForm] as const
}
