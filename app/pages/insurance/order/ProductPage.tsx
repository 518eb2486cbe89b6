/*
 * Lays out the sales page that the insurance products share, and the card on which a member picks
 * a term and automatic renewal. The page sets the caller's cards between a header and a price bar,
 * and fills the rest with pictures and comments from the preview. Neither component keeps state:
 * the preview, the chosen term and the renewal flag come in as props, and changes go back through
 * callbacks.
 */
import { ADMapping } from 'app/components'
import { FormCard, SavingsAd } from 'app/components/savings'
import { Box, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { RenewalBox } from '../components/AutoRenewal'
import { Chips } from '../components/Chips'
import { InsurancePage, type InsurancePageProps } from '../components/InsurancePage'
import { CardTitle, InsuranceDetailHeader, PriceBar, ProductPicture } from '../components/parts'
import { RealCommentsCard } from '../components/RealCommentsCard'
import type { Preview, Price, ProductParams } from '../types'
import type { ProductChoice } from './usePreview'

/**
 * The picked props reach `InsurancePage` unchanged through the rest spread, so another one added
 * to this list needs no further edit in the component.
 */
interface ProductPageProps extends Pick<InsurancePageProps, 'navigation' | 'onBack' | 'load' | 'terms' | 'scrollRef'> {
  params: ProductParams
  preview: Preview
  /**
   * Held back from the price bar while `load` is loading, so an earlier price is not shown during
   * a reload.
   */
  price?: Price
  /** Disables "Next". True by default while there is no price. */
  disabled?: boolean
  onNext: () => void
  /** The cards above the product's pictures, and those below them. */
  children: ReactNode
  below?: ReactNode
}

/** The sales page of any product. */
export function ProductPage({ params, preview, price, disabled, onNext, children, below, ...page }: ProductPageProps) {
  const { insuranceName, topIconUrl } = params
  const { detailHeaderImageUrl } = preview
  return (
    <InsurancePage
      {...page}
      title={insuranceName}
      header={<InsuranceDetailHeader {...{ detailHeaderImageUrl, topIconUrl, insuranceName }} />}
      foot={<PriceBar price={page.load?.isLoading ? undefined : price} disabled={disabled} onNext={onNext} />}
    >
      <SavingsAd slot={ADMapping.insuranMicroTop} height={32} />
      {children}
      <ProductPicture uri={preview.policyConfigUrl} />
      <ProductPicture uri={preview.planImageUrl} />
      <ProductPicture uri={preview.productHighlightsUrl} />
      <ProductPicture uri={preview.realClaimsUrl} />
      <RealCommentsCard data={preview.commentList} />
      {below}
      <SavingsAd slot={ADMapping.insuranMicroBottom} height={48} />
    </InsurancePage>
  )
}

interface PlanCardProps {
  title: string
  /**
   * Its `optionIndex` falls back to 0 when no duration matches, so the first chip looks selected
   * before the member picks one.
   */
  product: ProductChoice
  /** One row of chips, or two chips per row. "none" if the card has another way to choose. */
  chips?: 'row' | 'pairs' | 'none'
  renews: boolean
  setRenews: (renews: boolean) => void
  children?: ReactNode
}

/** The insured person or object, the term, and whether the policy renews automatically. */
export function PlanCard({ title, product, chips = 'row', renews, setRenews, children }: PlanCardProps) {
  // Keep the order and length of `product.options`: the index of the pressed chip goes straight to
  // `selectOption`, which looks up the duration in that list. Sorting or filtering here would
  // select another term than the one pressed.
  const options = product.options.map(({ durationName: name, durationDesc: desc, markerUrl }) => ({
    name,
    desc,
    markerUrl,
  }))
  // The reminder belongs to the selected term and does not depend on `chips`, so it also shows on
  // a card with "none".
  return (
    <FormCard>
      <CardTitle>{title}</CardTitle>
      {children}
      {chips !== 'none' && options.length > 0 && (
        <Box marginTop="spacingX6">
          <Chips
            options={options}
            isPaired={chips === 'pairs'}
            selectedIndex={product.optionIndex}
            onSelect={product.selectOption}
          />
        </Box>
      )}
      {!!product.option?.remindDesc && (
        <Text variant="fontT2" color="colorTargetStatus3" marginTop="spacingX4">
          {product.option.remindDesc}
        </Text>
      )}
      <RenewalBox isOn={renews} onChange={setRenews} />
    </FormCard>
  )
}
