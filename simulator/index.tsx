import AsyncStorage from '@react-native-async-storage/async-storage'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { FlashList } from '@shopify/flash-list'
import { createBox, createText, createTheme, ThemeProvider } from '@shopify/restyle'
import Wallet from 'lucide-react-native/icons/wallet'
import { AppRegistry } from 'react-native'
import QRCode from 'react-native-qrcode-svg'
import Svg, { Circle } from 'react-native-svg'

const theme = createTheme({ colors: { a: '#f00' }, spacing: { m: 8 }, breakpoints: {}, textVariants: { defaults: {} } })
type T = typeof theme
const Box = createBox<T>()
const Text = createText<T>()
const Stack = createNativeStackNavigator()
void AsyncStorage.setItem('a', 'b')
function Home() {
  return (
    <Box backgroundColor="a" padding="m" style={{ flex: 1 }}>
      <Text>Hello</Text>
      <Svg width={40} height={40}>
        <Circle cx={20} cy={20} r={10} fill="blue" />
      </Svg>
      <QRCode value="hello" />
      <Wallet size={20} color="white" />
      <FlashList data={[1, 2, 3]} renderItem={({ item }) => <Text>row {item}</Text>} />
    </Box>
  )
}
function App() {
  return (
    <ThemeProvider theme={theme}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Home" component={Home} />
        </Stack.Navigator>
      </NavigationContainer>
    </ThemeProvider>
  )
}
AppRegistry.registerComponent('x', () => App)
AppRegistry.runApplication('x', { rootTag: document.getElementById('root') })
