import * as web from 'react-native-web'
import * as services from './services'

/**
 * The toolkit as the layer's own code sees it: its browser build, with what a browser lacks. Libraries keep the plain
 * browser build and go on knowing where they run; they share the objects that are completed here.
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
// The browser's toolkit has it under an older name.
Object.assign(web.TextInput.State, { currentlyFocusedInput: web.TextInput.State.currentlyFocusedField })
