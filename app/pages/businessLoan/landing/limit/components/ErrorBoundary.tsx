/*
 * Replaces the credit limit page with a plain message and the error's stack when something below
 * it throws while rendering. React hands the error to getDerivedStateFromError, and the next
 * render reads the state that it returned. Errors in event handlers or promises do not pass
 * through here.
 */
import { palette, Text } from 'design-kit'
import { Component, type ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

interface State {
  hasError: boolean
  /**
   * Anything can be thrown, even a string or null, so neither the error nor its stack is taken for
   * granted; without a stack the box stays empty.
   */
  error?: { stack?: string }
}

/** After an error while rendering, the fallback stays until the screen is closed. */
export class BusinessLoanCreditLimitErrorBoundary extends Component<{ children?: ReactNode }, State> {
  state: State = { hasError: false }

  /**
   * React merges the returned object into the state. No code here sets hasError back to false.
   */
  static getDerivedStateFromError(error: State['error']) {
    return { hasError: true, error }
  }

  render() {
    if (!this.state.hasError) return this.props.children
    return (
      <View style={styles.page}>
        <Text style={styles.title}>Something went wrong</Text>
        <Text style={styles.text}>The BusinessLoanCreditLimit component encountered an error.</Text>
        <View style={styles.details}>
          <Text style={[styles.title, styles.subtitle]}>Error Details</Text>
          <ScrollView style={styles.box}>
            <Text style={styles.stack}>{this.state.error?.stack}</Text>
          </ScrollView>
        </View>
      </View>
    )
  }
}

// The page is light in both themes.
const color = palette.navy

/**
 * The subtitle is laid over the title style and changes just its size. A long stack scrolls inside
 * the box, which stops growing at 200.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20, backgroundColor: '#f5f5f5' },
  title: { color, fontSize: 18, fontWeight: 'bold', marginBottom: 10 },
  subtitle: { fontSize: 16 },
  text: { color, fontSize: 14, textAlign: 'center', marginBottom: 20 },
  details: { width: '100%', marginTop: 10 },
  box: { maxHeight: 200, padding: 10, borderRadius: 4, backgroundColor: '#fff' },
  stack: { color, fontFamily: 'monospace', fontSize: 12 },
})
