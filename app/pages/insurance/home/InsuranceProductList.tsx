/*
 * Shows the products of one category as cards on an insurance page. Products from the route are
 * handed to the loader as `given`, beside a request by `category`. The page receives the loader
 * too, so its state can be shown around the cards.
 */
import type { Navigation } from 'app/bridge'
import { EmptyPage } from 'app/components'
import { listIn, useLoad } from 'app/request'
import { px } from 'design-kit'
import { InsurancePage } from '../components/InsurancePage'
import { getProductList } from '../service'
import type { Product } from '../types'
import { ProductCards } from './ProductCards'

/**
 * Each parameter is optional, as is `params` itself; without a title the page is called
 * "Insurance".
 */
interface Props {
  navigation: Navigation
  /** The market passes on the products that it has. */
  route: { params?: { category?: string; title?: string; products?: Product[] } }
}

/** All products of one category of the market. */
export default function InsuranceProductList({ navigation, route }: Props) {
  const { category, title = 'Insurance', products: given } = route.params ?? {}
  // An answer without a list becomes an empty array, so it leads to the empty page and not to a
  // failure.
  const load = useLoad(() => getProductList(category).then(({ data }) => listIn(data) ?? []), { given })
  const products = load.data ?? []
  return (
    <InsurancePage navigation={navigation} title={title} load={load}>
      <ProductCards navigation={navigation} products={products} />
      {products.length === 0 && <EmptyPage title="No products yet" containerStype={{ paddingTop: px(116) }} />}
    </InsurancePage>
  )
}
