import * as web from 'react-native-web'
import * as services from './services'

/**
 * The toolkit for the layer's own code: its browser build, completed by what a browser lacks. Libraries use the plain
 * browser build, so they still detect a browser. Both share the objects that are completed here.
 */
export * from 'react-native-web'
export { requireNativeComponent } from './hostViews'
export { Image } from './Image'
export { StatusBar } from './StatusBar'
export { AppState, PermissionsAndroid, Platform } from './services'
export { Text } from './Text'

Object.assign(web.Alert, services.alert)
Object.assign(web.BackHandler, services.backButton)
Object.assign(web.Keyboard, services.keyboard)
Object.assign(web.Linking, services.linking)
// The browser's toolkit has an older name for it.
Object.assign(web.TextInput.State, { currentlyFocusedInput: web.TextInput.State.currentlyFocusedField })
