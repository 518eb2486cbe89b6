import { type ComponentType, createContext, type ReactNode, use, useEffect, useState } from 'react'
import { type CommonConfig, clearStoredConfig, DEFAULT_CONFIG, fetchConfig, loadConfig } from './commonConfig'
import { failureText } from './errors'

interface ConfigState {
  config?: CommonConfig
  isLoading: boolean
  error?: string
}

/** Loads the configuration on mount. After a failure it uses the default one. */
export function useCommonConfig() {
  const [state, setState] = useState<ConfigState>({ isLoading: true })
  const fail = (failure: unknown, fallback?: CommonConfig) =>
    setState(({ config = fallback }) => ({ config, isLoading: false, error: failureText(failure, 'Unknown error') }))

  useEffect(() => {
    loadConfig().then(
      config => setState({ config, isLoading: false }),
      failure => fail(failure, DEFAULT_CONFIG),
    )
  }, [])

  const refreshConfig = () => {
    setState(({ config }) => ({ config, isLoading: true }))
    return fetchConfig().then(
      config => setState({ config, isLoading: false }),
      failure => {
        fail(failure)
        return Promise.reject(failure)
      },
    )
  }
  return { ...state, refreshConfig, clearCache: clearStoredConfig }
}

const ConfigContext = createContext<(ReturnType<typeof useCommonConfig> & { isInitialized: boolean }) | null>(null)

/** Wrap every page in this that has a customer-service button or a marquee. */
export function CommonConfigProvider({ children }: { children?: ReactNode }) {
  const value = useCommonConfig()
  const [isInitialized, setIsInitialized] = useState(false)
  if (!isInitialized && !value.isLoading) setIsInitialized(true)
  return <ConfigContext value={{ ...value, isInitialized }}>{children}</ConfigContext>
}

export default CommonConfigProvider

export function useCommonConfigContext() {
  const value = use(ConfigContext)
  if (!value) throw new Error('useCommonConfigContext must be used within a CommonConfigProvider')
  return value
}

export const useCustomerServiceConfig = () => useCommonConfigContext().config?.customerServiceConfigV2

export function useConfigReady() {
  const { isInitialized, config } = useCommonConfigContext()
  return isInitialized && !!config
}

export function withCommonConfig<Props extends object>(Part: ComponentType<Props>) {
  const WithCommonConfig = (props: Props) => (
    <CommonConfigProvider>
      <Part {...props} />
    </CommonConfigProvider>
  )
  WithCommonConfig.displayName = `withCommonConfig(${Part.displayName || Part.name})`
  return WithCommonConfig
}
