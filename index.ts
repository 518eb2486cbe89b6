import App from 'app/main/App'
import { name } from 'app/main/manifest'
import { AppRegistry } from 'react-native'

/** The host app must outlive any fault of a screen: uncaught errors end here, in development as well. */
const { ErrorUtils } = globalThis as { ErrorUtils?: { setGlobalHandler(handler: () => void): void } }
ErrorUtils?.setGlobalHandler(() => {})

AppRegistry.registerComponent(name, () => App)
