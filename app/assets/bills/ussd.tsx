/*
 * Maps names of actions to lucide icon components, each imported from its own path rather than
 * from the package's index.
 */
import KeyRound from 'lucide-react-native/icons/key-round'
import ReceiptText from 'lucide-react-native/icons/receipt-text'
import Send from 'lucide-react-native/icons/send'
import Smartphone from 'lucide-react-native/icons/smartphone'
import Trophy from 'lucide-react-native/icons/trophy'
import Wallet from 'lucide-react-native/icons/wallet'
import Wifi from 'lucide-react-native/icons/wifi'

/** What a phone code does. */
export const ussdPictures = {
  airtime: Smartphone,
  data: Wifi,
  transfer: Send,
  betting: Trophy,
  balance: Wallet,
  order: ReceiptText,
  password: KeyRound,
}
/**
 * Taken from the keys, so a new entry above extends the type by itself.
 */
export type UssdPicture = keyof typeof ussdPictures
