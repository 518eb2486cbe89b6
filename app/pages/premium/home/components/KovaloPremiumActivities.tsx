/*
 * Shows the benefits as a grid with a button that folds a long list to its first rows. The
 * section's data picks the tile: one link type gets the loan's tile, which takes no props and
 * handles its own press, and the others get a tile that reports its benefit through isClick. While
 * the section loads, empty benefits go through the same path and hold the space.
 */
import { icon_premium_activity_item_default } from 'app/assets/kovalo-premium/drawings'
import { GridView, LoadWithDefaultImage, SvgImageView, WrapImageView } from 'app/components'
import { VectorAnimation } from 'app/platform/VectorAnimation'
import { AdaptStyleSheet, regularFont } from 'app/utils'
import { IconFont, px, Text } from 'design-kit'
import { useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { SectionBox } from '../../components/boxes'
import { useHostAnimation } from '../../components/OpeningAnimation'
import { COLORS } from '../../constants'
import type { PremiumBenefitItem, PremiumBenefitSection } from '../../types'
import { BenefitTile, TILE_ICON } from './BenefitTile'
import { KovaloPremiumActivityListItemVelto } from './KovaloPremiumActivityListItemVelto'

/**
 * Two full rows of three. With 8 benefits all 8 show at first, and folding leaves 6. The
 * placeholder has exactly 6, so 6 > 6 is false and it gets no fold button.
 */
const FOLDED = 6
const PLACEHOLDER: PremiumBenefitSection = { data: Array.from({ length: FOLDED }, () => ({})) }
/**
 * Compared with ===, so a numeric link type would get the ordinary tile.
 */
const LOAN_TILE = '2'

interface ActivitiesProps {
  /** Undefined while it loads; null if there is none. */
  model?: PremiumBenefitSection | null
  /**
   * Can receive an empty object, because the placeholder tiles can be pressed too.
   */
  isClick: (benefit: PremiumBenefitItem) => void
}

/** The benefits of the member's level, three in a row. */
export function KovaloPremiumActivities({ model = PLACEHOLDER, isClick }: ActivitiesProps) {
  const [isFolded, setIsFolded] = useState(false)
  // The default above replaces undefined but not null, so null ends here as an empty grid without
  // a fold button.
  const benefits = model?.data ?? []
  return (
    <SectionBox title="Benefits" note={model?.leftTitle} style={styles.box}>
      <GridView
        numColumns={3}
        data={isFolded ? benefits.slice(0, FOLDED) : benefits}
        containerStyle={styles.grid}
        renderItem={benefit =>
          benefit.linkType === LOAN_TILE ? (
            <KovaloPremiumActivityListItemVelto />
          ) : (
            // A tile loads its animation only once, so another benefit needs another tile.
            <KovaloPremiumActivityListNewItem key={benefit.title} item={benefit} isClick={() => isClick(benefit)} />
          )
        }
      />
      {benefits.length > FOLDED && (
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={8}
          onPress={() => setIsFolded(!isFolded)}
          style={styles.fold}
        >
          <Text style={styles.foldText}>{isFolded ? 'View More' : 'Collapse'}</Text>
          <IconFont name={isFolded ? 'down' : 'up'} size={px(16)} color={COLORS.muted} />
        </TouchableOpacity>
      )}
    </SectionBox>
  )
}

/**
 * Prefers the animation, then the picture at item.icon, with the default drawing as that picture's
 * fallback.
 */
function KovaloPremiumActivityListNewItem({ item, isClick }: { item: PremiumBenefitItem; isClick: () => void }) {
  const animation = useHostAnimation(item.dynamicIcon)
  // Stays true for the life of the tile, so a failed animation is not tried again until a new key
  // creates another tile.
  const [isBroken, setIsBroken] = useState(false)
  return (
    <BenefitTile title={item.title} subtitle={item.subtitle} activeOpacity={0.9} onPress={isClick}>
      {animation && !isBroken ? (
        <VectorAnimation source={animation} style={TILE_ICON} onFailure={() => setIsBroken(true)} />
      ) : (
        <LoadWithDefaultImage
          source={{ uri: item.icon }}
          fallback={<SvgImageView xml={icon_premium_activity_item_default} style={TILE_ICON} />}
          style={TILE_ICON}
        />
      )}
      {!!item.label && <WrapImageView src={item.label} height={16} style={styles.label} />}
    </BenefitTile>
  )
}

const styles = AdaptStyleSheet.create({
  box: { paddingBottom: 0 },
  grid: { marginTop: 13, marginHorizontal: 5 },
  fold: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginBottom: 8 },
  foldText: { ...regularFont(12, COLORS.muted), marginRight: 2 },
  label: { position: 'absolute', top: 0, right: 0 },
})
