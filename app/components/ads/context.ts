import environments, { type EnvRecord } from 'app/bridge/environment'
import { createContext } from 'react'

/** The environment that screens hand down to what they show. */
export const DefaultContext = createContext<{ env: EnvRecord }>({ env: environments.prod })
