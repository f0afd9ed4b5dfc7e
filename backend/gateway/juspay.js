// The gateway's card form. A page hands over its forms; the fields for the card stand in frames that it can't read.
(() => {
  const gateway = new URL('.', document.currentScript.src);

  const isExpiryValid = ({ card_exp_month: month, card_exp_year: year }) => {
    const now = new Date();
    const end = new Date(2000 + Number(year?.value), Number(month?.value));
    return Boolean(month?.valid && year?.valid && end > now);
  };

  class CardForm {
    constructor(options) {
      this.options = options;
      this.form = document.querySelector(options.payment_form);
      this.fields = {};
      for (const [name, field] of Object.entries(options.iframe_elements ?? {})) this.draw(name, field);
      if (!options.iframe_elements) this.need('.make_payment');
      if (this.fields.card_number) this.need('[type=checkbox].juspay_locker_save');
      this.form.onsubmit = (event) => {
        event?.preventDefault?.();
        this.leave();
      };
    }

    need(control) {
      if (!this.form.querySelector(control)) throw new Error(`The payment form lacks ${control}`);
    }

    draw(name, { container, attributes = {} }) {
      const frame = document.createElement('iframe');
      const { placeholder = '', title = placeholder } = attributes;
      const { input, [`.${name}`]: own } = this.options.styles ?? {};
      const look = Object.entries({ ...input, ...own }).map(([property, value]) => `${property}: ${value}`);
      const query = new URLSearchParams({ name, title, placeholder, look: look.join('; ') });
      if (this.form.querySelector('.amex')) query.set('codeLength', 4);
      frame.src = new URL(`field?${query}`, gateway);
      frame.sandbox = 'allow-scripts';
      frame.title = title;
      frame.style.cssText = 'display: block; width: 100%; height: 100%; border: 0;';
      this.fields[name] = { frame, valid: false, empty: true };
      window.addEventListener('message', ({ source, data }) => {
        if (source === frame.contentWindow) this.listen(name, data);
      });
      this.form.querySelector(container).replaceChildren(frame);
    }

    listen(name, { card, takesOver, ...message }) {
      if (card) this.receive?.(card);
      else if (takesOver) this.takeOver(this.fields[name]);
      else this.change(name, message);
    }

    change(name, message) {
      Object.assign(this.fields[name], message);
      const { value, codeLength, isWhole, ...event } = message;
      if (codeLength) this.fields.security_code?.frame.contentWindow?.postMessage({ codeLength }, '*');
      if (isWhole && message.type === 'change') this.leadOn();
      this.options.iframe_element_callback?.({
        ...event,
        target_element: name,
        expiry_valid: isExpiryValid(this.fields),
      });
    }

    /** A whole card number leads on to the next field, once that knows. */
    leadOn() {
      const { auto_tab_enabled, auto_tab_from_card_number: next } = this.options;
      if (auto_tab_enabled) this.fields[next]?.frame.contentWindow.postMessage({ isNext: true }, '*');
    }

    /** Whoever has gone elsewhere meanwhile stays there. */
    takeOver({ frame }) {
      if (document.activeElement === this.fields.card_number.frame) frame.focus();
    }

    isComplete() {
      const fields = Object.values(this.fields);
      return fields.every(({ valid }) => valid) && (!this.fields.card_exp_month || isExpiryValid(this.fields));
    }

    /** Brings the number from its field to the gateway, which gives back a token. */
    async tokenize({ success_handler, error_handler }) {
      const number = this.fields.card_number?.frame;
      if (!this.isComplete()) {
        error_handler?.();
        return;
      }
      if (number) {
        this.card = await new Promise((resolve) => {
          this.receive = resolve;
          number.contentWindow.postMessage({ tokenize: true }, '*');
        });
      }
      success_handler?.(this.card?.token);
    }

    submit_form() {
      if (this.card?.isRefused) this.options.error_handler?.();
      else this.leave();
    }

    leave() {
      const order = document.createElement('form');
      order.method = 'post';
      order.action = new URL('pay', gateway);
      for (const { className, type, checked, value } of this.form.querySelectorAll('input, select')) {
        const field = document.createElement('input');
        field.type = 'hidden';
        field.name = className;
        field.value = type === 'checkbox' ? checked : value;
        order.append(field);
      }
      document.body.append(order);
      order.submit();
    }
  }

  window.Juspay = {
    Setup: function Setup(options) {
      return new CardForm(options);
    },
  };
})();
