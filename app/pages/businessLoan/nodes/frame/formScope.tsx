import { createContext, type ReactNode, use } from 'react'

/**
 * Keeps a form's state in a `Scope` around the page. So a key only re-renders the components that use the second of the
 * two results, not the page's frame.
 */
export function createFormScope<Form>(useForm: () => Form) {
  const Context = createContext<Form | undefined>(undefined)
  function Scope({ children }: { children: ReactNode }) {
    return <Context value={useForm()}>{children}</Context>
  }
  const useScopedForm = () => use(Context) as Form
  return [Scope, useScopedForm] as const
}
