import { readAddress } from './address'

const address = readAddress(location.search)
const root = document.getElementById('root') as HTMLElement

if (address.bare) import('./phone').then(({ startPhone }) => startPhone(address, root))
else import('./desk').then(({ openDesk }) => openDesk(address, root))
