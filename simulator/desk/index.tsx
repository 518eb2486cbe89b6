import { routes } from 'app/main/routes'
import { render } from 'react-native-web'
import type { Address } from '../address'
import { Desk } from './Desk'
import './desk.css'

/** Without a page in the address, the first feature opens with its first screen. */
const home = Object.keys(routes).find(name => name !== 'NotFoundPage') ?? 'NotFoundPage'

export const openDesk = (address: Address, root: HTMLElement) =>
  render(<Desk first={{ ...address, page: address.page || home }} />, root)
