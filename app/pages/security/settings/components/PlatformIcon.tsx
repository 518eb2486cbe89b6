import { BillPicture } from 'app/assets/order/pictures'
import { px } from 'design-kit'
import { Picture } from '../../components/Picture'

export const PlatformIcon = ({ uri, size }: { uri?: string; size: number }) => (
  <Picture round uri={uri} size={size} fallback={<BillPicture size={px(size)} />} />
)
