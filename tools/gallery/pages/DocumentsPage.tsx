/*
 * Shows HTML, a picture and a PDF through three kad-engine components, fed by constants that are
 * built once when the module loads. The whole HTML goes to the first group and a shortened form to
 * the second, and the same leaflet is drawn twice, once with firstPageOnly.
 */
import { AuthenticatedImage, HtmlText, PdfView } from 'kad-engine';
import { Group } from '../Group';

/**
 * Resolved against this module and not against the address the gallery is opened at, so the path
 * depends on where this source file lies.
 */
const leaflet = new URL('../samples/leaflet.pdf', import.meta.url).href;
const picture = new URL(new URL('../../../app/assets/icon.png', import.meta.url), location.href).href;

/**
 * The second group splits this text at the opening tag of its first list and keeps the heading and
 * paragraph before it. That tag must stay without attributes, or the split finds nothing and the
 * whole text is shown there too.
 */
const description = `<h2>Full cream milk</h2>
<p>Fresh from <b>local farms</b> &amp; <i>pasteurised</i> on the day of milking, so that it keeps its taste for longer.<br/>
Read <a href="https://example.com">about the farms</a>.</p>
<ul><li>Keep below 5&nbsp;&deg;C</li><li>Once opened:<ol><li>Close the cap</li><li>Use within three days</li></ol></li></ul>
<hr><table><tr><th>Per 100 ml</th><th>Amount</th></tr><tr><td>Energy</td><td>270 kJ</td></tr></table>
<script>alert('This never runs')</script>`;

export function DocumentsPage() {
  return (
    <>
      <Group title="HTML as text">
        <HtmlText html={description} />
      </Group>
      <Group title="Each block cut to one line">
        <HtmlText html={description.split('<ul>')[0]} defaultTextProps={{ numberOfLines: 1 }} />
      </Group>
      <Group title="A picture with request headers">
        <AuthenticatedImage
          source={{ uri: picture, headers: { userId: 'gallery' } }}
          accessibilityLabel="Profile picture"
          style={{ width: 64, height: 64, borderRadius: 32 }}
        />
      </Group>
      <Group title="The first page of a PDF, and all of it">
        <PdfView
          source={{ uri: leaflet }}
          accessibilityLabel="Leaflet"
          firstPageOnly
          style={{ width: 194, height: 202 }}
        />
        <PdfView source={{ uri: leaflet }} accessibilityLabel="Leaflet" style={{ height: 480 }} />
      </Group>
    </>
  );
}
