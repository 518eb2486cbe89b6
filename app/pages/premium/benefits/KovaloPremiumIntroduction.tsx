/*
 * Presents one benefit with its picture, an action area and its rules, all taken from the route's
 * params. The business code chooses the action: free SMS and savings have their own views, and any
 * other code gets a plain button titled by the module. The caller supplies what the press does, so
 * this page knows no destinations itself.
 */
import type { Navigation } from 'app/bridge'
import { WrapImageView } from 'app/components'
import { unlessFastClick } from 'app/utils'
import { px, QBLoading } from 'design-kit'
import { useState } from 'react'
import { View } from 'react-native'
import { usePremiumView } from '../analytics'
import { BenefitCard, RulesBox } from '../components/boxes'
import { GoldButton } from '../components/GoldButton'
import { PremiumFrame } from '../components/PremiumFrame'
import { COLORS } from '../constants'
import type { BenefitIntroduction } from '../types'
import { PremiumFreeSmsView } from './components/PremiumFreeSmsView'
import { PremiumSavingsPlanView } from './components/PremiumSavingsPlanView'

interface Props {
  navigation: Navigation
  /** `click` is what the benefit's button does. */
  route: { params?: { businessCode?: string; module?: BenefitIntroduction; click?: () => void } }
}

/** What a benefit is, the way to use it, and its rules. */
export default function KovaloPremiumIntroduction({ navigation, route }: Props) {
  // Without params the page still renders: no picture, an untitled button, and a press that does
  // nothing.
  const { businessCode, module, click } = route.params ?? {}
  usePremiumView('KovaloPremium', 'KovaloPremiumIntroductionPage')
  // Used by the free SMS view and the plain button; the savings view opens its own links and takes
  // no handler.
  const press = unlessFastClick(() => click?.())
  return (
    <PremiumFrame navigation={navigation}>
      <BenefitCard>
        {!!module?.introduceIcon && <Picture src={module.introduceIcon} />}
        <View style={{ padding: px(16) }}>
          {businessCode === 'FREE_SMS' ? (
            <PremiumFreeSmsView click={press} />
          ) : businessCode === 'SAVING' ? (
            <PremiumSavingsPlanView />
          ) : (
            <GoldButton title={module?.introduceButtonName ?? ''} onPress={press} />
          )}
        </View>
      </BenefitCard>
      <RulesBox rules={module?.introduceRules} />
    </PremiumFrame>
  )
}

/**
 * The image needs a width in pixels, which is known only after layout, so it starts at 0 and
 * `onLayout` sets it.
 */
function Picture({ src }: { src: string }) {
  const [width, setWidth] = useState(0)
  const [isLoading, setIsLoading] = useState(true)
  // Runs on success and on error alike, otherwise a broken image would leave the spinner turning
  // forever.
  const end = () => setIsLoading(false)
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {isLoading && (
        <View style={{ height: px(386), alignItems: 'center', justifyContent: 'center' }}>
          <QBLoading size={px(60)} color={COLORS.border} />
        </View>
      )}
      <WrapImageView src={src} width={width} isPx onLoadSuccess={end} onLoadError={end} />
    </View>
  )
}
