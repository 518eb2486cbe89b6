import { App } from 'app/main/App'
import { name } from 'app/main/manifest'
import { AppRegistry } from 'react-native'

AppRegistry.registerComponent(name, () => App)
