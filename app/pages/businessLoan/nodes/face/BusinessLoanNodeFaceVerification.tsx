import RNBridge from 'app/bridge'
import { Card } from 'app/components'
import { ok_str, useIsOpen } from 'app/utils'
import { Box, Flex, IconFont, isIOS, px, Text, useTheme } from 'design-kit'
import ScanFace from 'lucide-react-native/icons/scan-face'
import { InfoGradientBanner } from '../../form/fields/InfoGradientBanner'
import { NodeElementName, useOptimizedRouteNode } from '../../route'
import { SecuritySign } from '../components/SecuritySign'
import { NodeFoot, NodePage, NodeScreen, type NodeScreenProps, useNodeClicks, useNodeSubmit } from '../frame'

const SCENE = 51

const TIPS = ['Find a place with good light', 'Take off glasses, hats and masks', 'Keep your face inside the frame']

/** Resolves with the URL of the captured picture. Rejects if the capture fails, which the host reports itself. */
async function captureFace() {
  const reply = await RNBridge.nativeBridge(
    isIOS()
      ? { group: 'businessLoan', id: 'humanSensing', args: { scene: SCENE } }
      : { group: 'faceCapture', id: 'open', args: { scene: SCENE, style: 2, needErrorHandler: true } },
  )
  return ok_str(reply, 'entry.s3URL') || (isIOS() ? '' : ok_str(reply, 'entry.imageURL'))
}

function BusinessLoanFaceVerification() {
  const { colors } = useTheme()
  const { confirm, isSubmitting } = useNodeSubmit(useOptimizedRouteNode().handleConfirmAndNext)
  const track = useNodeClicks('livingBody')
  const isOpen = useIsOpen()

  const confirmAction = () =>
    confirm(async () => {
      track(NodeElementName.LETS_START, '12')
      const faceImageUrl = await captureFace()
      // UNCONFIRMED(back-end): the name of this field.
      return faceImageUrl && isOpen.current ? { faceImageUrl } : undefined
    })

  return (
    <NodePage
      title="Face Verification"
      onQuit={() => track(NodeElementName.QUIT)}
      bottomContent={
        <NodeFoot
          submitTitle="Let's Start"
          disabled={isSubmitting}
          onSubmit={confirmAction}
          onSkipLog={() => track(NodeElementName.SKIP)}
        />
      }
    >
      <InfoGradientBanner message="Please do this step yourself: your face is compared with your BVN record." />
      <Card
        marginHorizontal="spacingX8"
        marginBottom="spacingX8"
        padding="spacingX12"
        alignItems="center"
        gap="spacingX8"
      >
        <Box
          width={px(132)}
          height={px(132)}
          alignItems="center"
          justifyContent="center"
          backgroundColor="colorPrimarySecondary"
          style={{ borderRadius: px(66) }}
        >
          <ScanFace size={px(76)} strokeWidth={1.2} color={colors.colorPrimary} />
        </Box>
        <Text role="heading" variant="fontT4_M" color="colorTextMain">
          Let's make sure it's you
        </Text>
        <Box gap="spacingX5">
          {TIPS.map(tip => (
            <Flex key={tip} gap="spacingX4">
              <IconFont name="selected" size={px(16)} color={colors.colorPrimary} />
              <Text variant="fontT3" color="colorTextNormal">
                {tip}
              </Text>
            </Flex>
          ))}
        </Box>
      </Card>
      <SecuritySign />
    </NodePage>
  )
}

export default function BusinessLoanNodeFaceVerification(screen: NodeScreenProps) {
  return (
    <NodeScreen {...screen} pageName="faceVerification">
      <BusinessLoanFaceVerification />
    </NodeScreen>
  )
}
