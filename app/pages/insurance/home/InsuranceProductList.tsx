import type { Navigation } from 'app/bridge'
import { EmptyPage } from 'app/components'
import { useLoad } from 'app/request'
import { px } from 'design-kit'
import { InsurancePage } from '../components/InsurancePage'
import { getProductList } from '../service'
import { ProductCards } from './ProductCards'

interface Props {
  navigation: Navigation
  route: { params?: { category?: string; title?: string } }
}

/** All products of one category of the market. */
export default function InsuranceProductList({ navigation, route }: Props) {
  const { category, title = 'Insurance' } = route.params ?? {}
  const load = useLoad(() => getProductList(category))
  const products = load.data?.data ?? []
  return (
    <InsurancePage navigation={navigation} title={title} load={load}>
      <ProductCards navigation={navigation} products={products} />
      {products.length === 0 && <EmptyPage title="No products yet" containerStype={{ paddingTop: px(116) }} />}
    </InsurancePage>
  )
}
