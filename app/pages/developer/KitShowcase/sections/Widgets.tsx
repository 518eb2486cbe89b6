import { Agreement, CheckBox, DashedLine, GridView, RichTextRenderer, useWhatsApp } from 'app/components'
import { fontFamilyStyle } from 'app/utils'
import { Box, Button, palette, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Specimen } from '../Specimen'

const FLOWING =
  `Your offer stands until <span style="color: ${palette.orange}; font-weight: 700">12 May</span>.<br>` +
  'Call <a href="tel:07001234567">0700 123 4567</a> or read <a href="https://kovalo.example/help">how it works</a>.'
const BOXED =
  `<span style="background: linear-gradient(90deg, ${palette.purple}, #B79BFF); color: #FFFFFF; padding: 4px; border-radius: 4px">New</span>` +
  ` Save <span style="font-size: 20px; color: ${palette.green}">₦500</span> a day`

const billers = ['Airtime', 'Data', 'Electricity', 'Betting', 'Gift cards']

export function Widgets() {
  const { colors } = useTheme()
  const { sendMessage, isLoading } = useWhatsApp()
  const [agrees, setAgrees] = useState(false)
  const textStyle = [fontFamilyStyle.fontFamily, { color: colors.colorTextMain, lineHeight: 22 }]
  return (
    <>
      <Specimen title="RichTextRenderer: a flowing text, a row with boxes">
        <RichTextRenderer htmlContent={FLOWING} textStyle={textStyle} linkStyle={{ color: colors.colorLink }} />
        <RichTextRenderer htmlContent={BOXED} textStyle={textStyle} />
      </Specimen>
      <Specimen title="CheckBox with Agreement">
        <CheckBox checked={agrees} onChange={setAgrees}>
          <Text variant="fontT1" color="colorTextNormal">
            I have read and agree to the <Agreement linkDescribe="Terms of Use" link="/h5/terms" /> &{' '}
            <Agreement linkDescribe="Privacy Policy" link="/h5/privacy" />
          </Text>
        </CheckBox>
        <CheckBox checked disabled>
          Always on
        </CheckBox>
      </Specimen>
      <Specimen title="DashedLine">
        <DashedLine />
        <DashedLine borderColor={colors.colorPrimary} />
      </Specimen>
      <Specimen title="GridView">
        <GridView
          numColumns={3}
          data={billers}
          itemSpacing={{ horizontal: 8, vertical: 8 }}
          renderItem={name => (
            <Box width="100%" backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX4" padding="spacingX6">
              <Text variant="fontT2" color="colorTextMain" textAlign="center" numberOfLines={1}>
                {name}
              </Text>
            </Box>
          )}
        />
      </Specimen>
      <Specimen title="useWhatsApp" inRow>
        <Button
          size="large"
          type="secondary"
          title="Write to us"
          loading={isLoading}
          onPress={() => sendMessage('+2348031647725', 'Hello').catch(() => {})}
        />
      </Specimen>
    </>
  )
}
