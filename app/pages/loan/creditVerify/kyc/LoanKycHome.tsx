import { Card } from 'app/components'
import { Box, Flex, Text } from 'design-kit'
import IdCard from 'lucide-react-native/icons/id-card'
import ScanFace from 'lucide-react-native/icons/scan-face'
import { useRef } from 'react'
import { TouchableOpacity } from 'react-native'
import type { NoticeHandle } from '../../components/NoticeDialog'
import { Arrow } from '../../components/parts'
import { VerifyForm } from '../../identity'
import { useVerifyStatusInfo } from '../../identity/store'
import { Hint } from '../components/fields'
import { Emblem } from '../components/pieces'
import { KycNoticeDialog, KycPage } from './components/KycPage'
import { type DescriptionLine, firstIdTypeOf, type KycProps, kycHomeDescription, piecesOf } from './model'
import { useKycRun } from './useKycRun'
import { showBackAlertIfNeed, useRapidVerify } from './useRapidVerify'

const renderHighlightedText = ([text, ...highlights]: DescriptionLine) => (
  <Text key={text} variant="fontT2" color="colorTextMain" textAlign="center">
    {piecesOf(text, highlights)
      .map((piece, at) => ({ piece, key: `${at}-${piece}` }))
      .map(({ piece, key }) =>
        highlights.includes(piece) ? (
          <Text key={key} variant="fontT2" color="colorTargetStatus3" fontWeight="800">
            {piece}
          </Text>
        ) : (
          piece
        ),
      )}
  </Text>
)

/** Members verify their identity: by their face, or by the number of an ID. */
export default function LoanKycHome({ navigation, route }: KycProps) {
  const dialog = useRef<NoticeHandle>(null)
  const { isLoading, scene, onVerified, leave } = useKycRun({ navigation, route }, 'LoanKycHome')
  const { showRapidVerifyDialog } = useRapidVerify({ navigation, route }, dialog)
  const description = kycHomeDescription(useVerifyStatusInfo().userType)

  return (
    <KycPage
      navigation={navigation}
      title="Verify Your ID"
      onBack={() => void showBackAlertIfNeed(dialog).then(mayLeave => mayLeave && leave())}
    >
      <Emblem Icon={IdCard} size={72} />
      {!isLoading && (
        <>
          <Box gap="spacingX2">{description.map(renderHighlightedText)}</Box>
          <VerifyForm btnTitle="Next" scene={scene} firstType={firstIdTypeOf(description)} callback={onVerified} />
          <TouchableOpacity accessibilityRole="button" activeOpacity={0.6} onPress={showRapidVerifyDialog}>
            <Card>
              <Flex gap="spacingX6">
                <Emblem Icon={ScanFace} size={40} />
                <Box flex={1}>
                  <Text variant="fontT3_M" color="colorTextMain">
                    Rapid Verification
                  </Text>
                  <Hint>Verify with your face instead.</Hint>
                </Box>
                <Arrow />
              </Flex>
            </Card>
          </TouchableOpacity>
        </>
      )}
      <KycNoticeDialog ref={dialog} />
    </KycPage>
  )
}
