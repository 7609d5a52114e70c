import type { WebViewProps } from 'react-native-webview';
import type { Launch } from '../Launch';
import { WebPage } from './WebPage';

/** A web view that loads its page and runs its scripts, so that a journey can read it and press its buttons. */
export function mockWebView({ phone }: Launch) {
  const { Component, createElement } = require('react') as typeof import('react');

  class WebView extends Component<WebViewProps> {
    private readonly page = new WebPage(() => this.props, phone.errors);

    override componentDidMount() {
      this.page.open();
    }

    override componentDidUpdate({ source }: WebViewProps) {
      if (JSON.stringify(source) !== JSON.stringify(this.props.source)) this.page.open();
    }

    override componentWillUnmount() {
      this.page.close();
    }

    override render() {
      return createElement('WebView', { testID: this.props.testID, readPage: () => this.page.read() });
    }
  }

  jest.doMock('react-native-webview', () => ({ WebView }));
}
