/*
 * Feeds one fixed HTML page to HtmlContent, so that many kinds of markup can be seen together.
 */
import {HtmlContent} from '@/components/HtmlContent/HtmlContent';
import {Example} from '@/gallery/Example';
import {Section} from '@/gallery/Section';

/**
 * Covers a heading, bold and italic text, a relative and a mailto link, a list nested in a list
 * item, tables of two and five columns, and a quote. The line breaks and indentation belong to the
 * string, even in the middle of the paragraph.
 */
const page = `
  <h2>Cum returnezi un produs</h2>
  <p>Ai la dispozitie <b>30 de zile</b> de la livrare. Citeste <a href="/pag/retur">conditiile complete</a>
  sau scrie-ne la <a href="mailto:ajutor@velmar.example">ajutor@velmar.example</a>.</p>
  <ol><li>Deschide comanda in <i>contul tau</i>.</li>
  <li>Alege produsul:<ul><li>cu ambalajul original</li><li>cu toate accesoriile</li></ul></li></ol>
  <table><tr><th>Metoda</th><th>Cost</th></tr><tr><td>Curier</td><td>19,99 lei</td></tr>
  <tr><td>In magazin</td><td>gratuit</td></tr></table>
  <table><tr><th>Clasa</th><th>Diagonala</th><th>Consum</th><th>Garantie</th><th>Pret</th></tr>
  <tr><td>A</td><td>55 inch</td><td>80 kWh</td><td>24 luni</td><td>2.499 lei</td></tr></table>
  <blockquote>Banii ajung in cont in cel mult 14 zile.</blockquote>`;

export function HtmlContentSection() {
  return (
    <Section>
      <Example title="HtmlContent">
        <HtmlContent html={page} />
      </Example>
    </Section>
  );
}
