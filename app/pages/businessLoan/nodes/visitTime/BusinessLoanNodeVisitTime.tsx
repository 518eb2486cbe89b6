import { useToday } from 'app/utils'
import { IconFont, px, Text, useTheme } from 'design-kit'
import { useRef } from 'react'
import { Pressable } from 'react-native'
import type { DialogControls } from '../../../loan/components/useDialog'
import { InfoGradientBanner } from '../../form/fields/InfoGradientBanner'
import { NodeElementName, useOptimizedRouteNode } from '../../route'
import { Heading, NodeCard } from '../components/sections'
import {
  NodeFoot,
  NodePage,
  NodeScreen,
  type NodeScreenProps,
  useNodeClicks,
  useNodeData,
  useNodeFields,
  useNodeSubmit,
} from '../frame'
import { describeAppointment, hasPassed, readAppointment, readDays } from './model'
import { VisitTimeDialog } from './VisitTimeDialog'

const ContactTipsArea = () => (
  <InfoGradientBanner
    icon={false}
    message="For larger loan amounts, we conduct an offline verification to ensure the security and accuracy of your request."
  />
)

function BusinessLoanVisitTime() {
  const { colors } = useTheme()
  const { handleConfirmAndNext, errors } = useOptimizedRouteNode()
  const { confirm, isSubmitting } = useNodeSubmit(handleConfirmAndNext)
  const track = useNodeClicks('appointmentTime')
  const today = useToday()
  const days = readDays(useNodeData()).filter(({ day }) => !hasPassed(day, today))
  const [{ appointment: chosen }, edit] = useNodeFields('visit', readAppointment)
  const appointment = chosen && !hasPassed(chosen.date, today) ? chosen : undefined
  const dialog = useRef<DialogControls>(null)

  const confirmAction = () =>
    confirm(() => {
      track(NodeElementName.CONFIRM)
      // The page may have been rendered before midnight. It re-renders after each press.
      return appointment && !hasPassed(appointment.date, Date.now()) ? appointment : undefined
    })

  return (
    <NodePage
      waits
      title="Visit Time"
      isEmpty={days.length === 0 && !!errors.query}
      statusBarBackgroundColor={colors.colorBackgroundGray}
      onQuit={() => track(NodeElementName.QUIT)}
      bottomContent={
        <NodeFoot
          disabled={!appointment || isSubmitting}
          onSubmit={confirmAction}
          onSkipLog={() => track(NodeElementName.SKIP)}
        />
      }
    >
      <ContactTipsArea />
      <Heading title="Visit Time">Select a convenient time for our team to visit and verify your details.</Heading>
      <Pressable accessibilityRole="button" onPress={() => dialog.current?.show()}>
        <NodeCard
          flexDirection="row"
          alignItems="center"
          paddingHorizontal="spacingX8"
          paddingTop="spacingX9"
          paddingBottom="spacingX9"
        >
          <Text variant="fontT4" color={appointment ? 'colorTextMain' : 'colorTextAssist'} style={{ flex: 1 }}>
            {appointment ? describeAppointment(appointment) : 'Please select a time'}
          </Text>
          <IconFont name="down" size={px(24)} color={colors.colorTextNormal} />
        </NodeCard>
      </Pressable>
      <VisitTimeDialog
        ref={dialog}
        settings={days}
        defaultObj={appointment}
        onSelect={({ day, time }) => edit({ appointment: { date: day, time } })}
      />
    </NodePage>
  )
}

export default function BusinessLoanNodeVisitTime(screen: NodeScreenProps) {
  return (
    <NodeScreen {...screen} pageName="visitTime">
      <BusinessLoanVisitTime />
    </NodeScreen>
  )
}
